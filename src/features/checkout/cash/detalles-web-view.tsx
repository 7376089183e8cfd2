import { GlobalData } from '@/core/global-data';
import { Container } from '@/shell/container/container';
import { navigationRef } from '@/shell/navigation';
import { useScreenName } from '@/shell/screen/use-screen-name';
import { WebPage } from '@/shell/web-page';

/** The counters near the member, on the page of the bank that collects. */
export function DetallesWebView() {
  const { URL_PUNTOS_CORRESPONSAL, MSG_CORRESPONSAL_TEXT8 } = GlobalData.StringConstants;
  useScreenName(MSG_CORRESPONSAL_TEXT8);
  return (
    <Container isButtom onPress={navigationRef.goBack} withScroll={false}>
      <WebPage address={URL_PUNTOS_CORRESPONSAL} label={MSG_CORRESPONSAL_TEXT8} />
    </Container>
  );
}
