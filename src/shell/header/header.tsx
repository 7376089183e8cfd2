import { type ReactNode, useEffect } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GlobalData } from '@/core/global-data';
import { IconButton } from '@/kit/icon-button/icon-button';
import { roles } from '@/kit/theme/theme';
import { measureFrame, useFrameSizes } from '../frame-sizes';
import { LayoutActions } from '../layout-actions';
import { useVerifyContract, VerifyContractModal } from '../reminders/verify-contract';
import { BorderOut } from '../tour/border-out';
import { CardStep } from '../tour/card-step';
import { appSteps, useNavGuide } from '../tour/nav-guide';
import { NombreContrato } from './contract-bar';
import { PhotoUser } from './photo-user';

const MENU_COLORS = {
  icon: { backgroundColor: '#005a82', fill: roles.onColour },
  pressed: { backgroundColor: '#002E58' },
  disabled: { backgroundColor: '#005a82', fill: roles.onColour },
};

const ROW_MARGIN = 6;

interface SpotProps {
  step: number;
  isRaised?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of the header, which the tour lifts above the dimmed screen at its own step. */
function Spot(props: SpotProps) {
  const step = useNavGuide((state) => state.step);
  const isHere = step === props.step;
  const look = [(isHere || props.isRaised) && styles.raised, step > 0 && !isHere && styles.faded];
  return (
    <View style={[props.style, look]}>
      <BorderOut active={isHere} />
      {props.children}
    </View>
  );
}

/** The menu, the contract that the member is navigating, and his profile. */
export function Header() {
  const step = useNavGuide((state) => state.step);
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const headerHeight = useFrameSizes(({ header }) => header);
  const isReminding = useVerifyContract((state) => state.visible);
  const texts = GlobalData.StringConstants;

  useEffect(() => {
    useVerifyContract
      .getState()
      .open()
      .catch(() => {});
  }, []);

  return (
    <View
      style={(appSteps.includes(step) || isReminding) && styles.raised}
      onLayout={measureFrame('header')}
    >
      <View style={styles.row}>
        <Spot step={1}>
          <IconButton
            aria-label="Menú"
            type="regular"
            name="Barssort"
            size="ExtraSmall"
            customStyles={MENU_COLORS}
            style={styles.menu}
            disabled={step > 0}
            onPress={() => LayoutActions.notifySideBar('left')}
          />
          <CardStep
            active={step === 1}
            title={texts.NAVEGATION_GUIDE_MENU_TITULO}
            body={texts.NAVEGATION_GUIDE_MENU_DESCRIPCION}
          />
        </Spot>
        <Spot step={2} isRaised={isReminding} style={styles.contract}>
          <NombreContrato />
          <CardStep
            active={step === 2}
            title={texts.NAVEGATION_GUIDE_MENU_CONTRACT_TITULO}
            body={texts.NAVEGATION_GUIDE_MENU_CONTRACT_DESCRIPCION}
            position={{ top: headerHeight + 14, left: -0.05 * width, widthPercentage: 80 }}
          />
        </Spot>
        <Spot step={3}>
          <PhotoUser onPress={() => LayoutActions.notifySideBar('right')} />
          <CardStep
            active={step === 3}
            title={texts.NAVEGATION_GUIDE_MENU_PERFIL_TITULO}
            body={texts.NAVEGATION_GUIDE_MENU_PERFIL_DESCRIPCION}
            position={{ left: -0.7 * width }}
          />
        </Spot>
        {(step > 0 || isReminding) && (
          <View style={[styles.dimmed, { top: -top - ROW_MARGIN, height }]} />
        )}
      </View>
      <VerifyContractModal />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 15,
    marginVertical: ROW_MARGIN,
  },
  menu: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  contract: { flex: 1 },
  raised: { zIndex: 1 },
  faded: { opacity: 0.8 },
  dimmed: { position: 'absolute', left: -15, right: -15, backgroundColor: roles.thinVeil },
});
