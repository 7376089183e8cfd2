import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import {
  BottomNavigation,
  BottomNavigationAction,
} from '@/kit/bottom-navigation/bottom-navigation';
import { roles } from '@/kit/theme/theme';
import { useMicroFront } from '@/web-apps/hosts-store';
import { measureFrame, useFrameSizes } from '../frame-sizes';
import { nembraBrowser, openPrivatePath } from '../navigation';
import { BorderOut } from '../tour/border-out';
import { CardStep } from '../tour/card-step';
import { appSteps, totalStepsNavGuide, useNavGuide } from '../tour/nav-guide';
import { directoryTab, tabOfScreen } from './tab-of-screen';

const PRIVATE_PAGE = 'Microfront';

/** A tab is a native screen, or the private page with a path of its own after a colon. */
function openTab(value?: string | string[]): void {
  const [destination = ''] = [value].flat();
  const [route, path = '/'] = destination.split(':');
  if (route === PRIVATE_PAGE) openPrivatePath(path);
  else nembraBrowser({ routeName: route, navigationMethod: 'resetStackAndNavigate' });
}

function tabs() {
  const texts = GlobalData.StringConstants;
  return [
    {
      label: texts.LABEL_BOTTOM_NAVITIGATION,
      value: texts.VALUE_BOTTOM_NAVIGATION,
      icon: 'Home',
    },
    {
      label: texts.LABEL_BOTTOM_NAVITIGATION_VALES,
      value: texts.VALUE_BOTTOM_NAVIGATION_VALES,
      icon: 'Ticket',
    },
    {
      label: texts.LABEL_BOTTOM_NAVITIGATION_DIRMEDICO,
      value: directoryTab(),
      icon: 'AddressBook',
    },
    {
      label: texts.LABEL_BOTTOM_NAVITIGATION_HISMEDICO,
      value: [texts.VALUE_BOTTOM_NAVIGATION_HISMEDICO, 'GenericWebView'],
      icon: 'FolderPlus',
    },
  ] as const;
}

export function MainTabBar() {
  const { name, params } = useRoute();
  const isFocused = useIsFocused();
  const pageAddress = useMicroFront((state) => state.actualUrl);
  const selected = useMicroFront((state) => state.selected);
  const step = useNavGuide((state) => state.step);
  const { width } = useWindowDimensions();
  const tabBar = useFrameSizes((sizes) => sizes.tabBar);

  useEffect(() => {
    if (isFocused) {
      useMicroFront.getState().setSelected(tabOfScreen({ name, params }, pageAddress));
    }
  }, [isFocused, name, params, pageAddress]);

  const isHere = step === totalStepsNavGuide;
  return (
    <View onLayout={measureFrame('tabBar')}>
      <BottomNavigation selected={selected}>
        {tabs().map(({ label, value, icon }) => (
          <BottomNavigationAction
            key={label}
            label={label}
            value={typeof value === 'string' ? value : [...value]}
            iconRegular={icon}
            iconSolid={icon}
            onSelected={openTab}
          />
        ))}
      </BottomNavigation>
      {step > 0 && <View style={[styles.cover, !appSteps.includes(step) && styles.dimmed]} />}
      <BorderOut active={isHere} position={{ bottom: 0, left: 0, right: 0 }} />
      <CardStep
        active={isHere}
        title={GlobalData.StringConstants.NAVEGATION_GUIDE_TAB_BAR_TITULO}
        body={GlobalData.StringConstants.NAVEGATION_GUIDE_TAB_BAR_DESCRIPCION}
        position={{ bottom: tabBar + 20, left: width * 0.12 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, borderRadius: 50 },
  dimmed: { backgroundColor: roles.thinVeil },
});
