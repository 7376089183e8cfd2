import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { NoticePiece } from './pieces';

interface MarkProps {
  name: RegularIcons;
  color: 'warning' | 'notification' | 'success' | 'supplementary';
}

function Mark({ name, color }: MarkProps) {
  const { semanticColors, primaryColors } = useTheme().colors;
  const fill = { ...semanticColors, supplementary: primaryColors.supplementary }[color];
  return <Icon type="regular" name={name} width={48} height={48} fill={fill} />;
}

/** The drawings above the titles of notices. */
export const marks = {
  warning: <Mark name="Circleexclamation" color="warning" />,
  notification: <Mark name="Circleexclamation" color="notification" />,
  information: <Mark name="Circleinfo" color="notification" />,
  success: <Mark name="Circlecheck" color="success" />,
  secured: <Mark name="Circlecheck" color="supplementary" />,
  mobile: <Mark name="Mobile" color="success" />,
  biometric: <NoticePiece name="StructureParametersBiometrics" icon="iconType" />,
  biometricFailed: <NoticePiece name="StructureParametersBiometrics" icon="iconTypeDegradate" />,
};
