import { GlobalData } from '@/core/global-data';
import { Text } from '@/kit/text/text';
import type { PropsModal } from '@/shell/notice-types';

/** Tells a minor that an adult has to pay for him; `purchase` is what he may not buy. */
export function minorNotice(purchase: string): PropsModal {
  const texts = GlobalData.StringConstants;
  const [before, after] = texts.MSG_MAYORES_EDAD_COMPRA_VALES.split(texts.MSG_MAYORES_EDAD);
  return {
    content: (
      <Text style={{ marginBottom: 24 }}>
        {before}
        <Text bold>{texts.MSG_MAYORES_EDAD}</Text>
        {after}
        <Text bold>{purchase}</Text>.{texts.MSG_CONTINUE_MSG_MAYOR_EDAD}
      </Text>
    ),
    textoBtn: 'Continuar',
  };
}
