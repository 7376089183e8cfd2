import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  StatusBar,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ComingUp, DoublePressShield } from '@/kit/control/double-press-shield';
import { IconButton } from '@/kit/icon-button/icon-button';
import { roles } from '@/kit/theme/theme';
import { tellOfLife } from '@/platform/inactivity-detector';
import { useKeyboardRoom } from '@/platform/keyboard';
import { useScreensCovered } from '../covering';
import { useFrameRoom, useFrameSizes } from '../frame-sizes';
import { Header } from '../header/header';
import { useVerifyContract } from '../reminders/verify-contract';
import { SafeAreaViewAll } from '../safe-area';
import { MainTabBar } from '../tab-bar/main-tab-bar';
import { appSteps, useNavGuide, useTourAtHome } from '../tour/nav-guide';
import { useKeyboardScroll } from './keyboard-scroll';
import { NotAccess } from './not-access';
import { ScrollToTop } from './screen-scroll';
import { keys, type ScreenState } from './screen-states';

/** Between the content's foot and the tab bar. */
const ABOVE_TABS = 29;
/** Between header and tab bar: a phone on its side, or a small one with large letters. */
const LITTLE_ROOM = 350;

export interface ContainerProps {
  children?: ReactNode;
  /** The screen's title, on the blue above the panel. */
  subHeader?: ReactNode;
  /** Shows the back button. */
  isButtom?: boolean;
  onPress?: () => void;
  chanceUsers?: boolean;
  onPressChanceUsers?: () => void;
  /** Takes the place of the content. */
  caseCondition?: ScreenState | '';
  /** Keeps the content's foot above the tab bar; without scrolling the content does it itself. */
  withPaddingBottom?: boolean;
  withScroll?: boolean;
  controlScrollEnabled?: boolean;
  onScrollViewRef?: (holder: RefObject<ScrollView | null>) => void;
  onScroll?: ScrollViewProps['onScroll'];
}

/** The frame of every native screen. */
export function Container(props: ContainerProps) {
  const { bottom, left, right } = useSafeAreaInsets();
  useTourAtHome();
  const isTouring = useNavGuide(({ step }) => appSteps.includes(step));
  const isReminding = useVerifyContract((state) => state.visible);
  const isBlocked = isTouring || isReminding;
  const isCovered = useScreensCovered();
  const isOnTop = useIsFocused() && !isCovered;
  return (
    <ComingUp value={isOnTop}>
      <View style={styles.backdrop}>
        <StatusBar barStyle="light-content" />
        <LinearGradient colors={roles.frame} style={[styles.whole, { marginBottom: bottom }]}>
          <SafeAreaViewAll whitoutPaddingBottom style={styles.whole}>
            <Header />
            <View style={styles.whole} aria-hidden={isBlocked} {...{ inert: isBlocked }}>
              <Body {...props} />
            </View>
            {isBlocked && <View style={styles.blocking} />}
          </SafeAreaViewAll>
          <View style={[styles.tabs, { left, right }]}>
            <MainTabBar />
            {/* A sheet's buttons lie there: a tab would leave the screen, and with it all that was typed. */}
            <DoublePressShield />
          </View>
        </LinearGradient>
      </View>
    </ComingUp>
  );
}

function Body({ withScroll = true, ...props }: ContainerProps) {
  const view = useRef<ScrollView>(null);
  const { keepTouch, keepOffset } = useKeyboardScroll(view);
  const { bottom } = useSafeAreaInsets();
  // The frame ends above the system's bar, which lies under the keyboard.
  const room = { marginBottom: Math.max(useKeyboardRoom() - bottom, 0) };
  useEffect(() => props.onScrollViewRef?.(view), []);
  const tabBar = useFrameSizes((sizes) => sizes.tabBar);
  // A browser scrolls a focused field just into view, where the tab bar would cover it.
  const aboveTabs = { scrollPaddingBottom: tabBar + ABOVE_TABS } as ViewStyle;
  const frameRoom = useFrameRoom();
  // What takes the content's place may be longer than the screen.
  const isPage = !withScroll && !props.caseCondition;
  const movesOverTitle = isPage && frameRoom < LITTLE_ROOM;
  // A page that scrolls by itself keeps this ScrollView, switched off: in another view it would load
  // anew when the phone is turned.
  const isStill = isPage && !movesOverTitle;
  return (
    <ScrollView
      ref={view}
      style={[styles.whole, room, aboveTabs]}
      contentContainerStyle={[
        isStill ? styles.whole : styles.grow,
        props.controlScrollEnabled && styles.reachingBelow,
      ]}
      scrollEnabled={!isStill}
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets={!isPage}
      onTouchStart={isPage ? undefined : keepTouch}
      onScroll={(event) => {
        tellOfLife();
        keepOffset(event.nativeEvent.contentOffset.y);
        props.onScroll?.(event);
      }}
    >
      <ScrollToTop value={() => view.current?.scrollTo({ y: 0 })}>
        <Rows
          withPaddingBottom={!isPage}
          {...props}
          panelStyle={movesOverTitle && [styles.ownHeight, { height: frameRoom + tabBar }]}
        />
      </ScrollToTop>
    </ScrollView>
  );
}

type RowsProps = ContainerProps & { panelStyle: StyleProp<ViewStyle> };

function Rows({ withPaddingBottom, caseCondition, panelStyle, ...props }: RowsProps) {
  const aboveTabs = { paddingBottom: useFrameSizes(({ tabBar }) => tabBar + ABOVE_TABS) };
  return (
    <>
      <View style={[styles.subHeader, props.chanceUsers && styles.apart]}>
        {props.subHeader}
        {props.chanceUsers && (
          <IconButton
            aria-label="Cambiar de usuario"
            type="regular"
            name="Vector"
            bgColor="white"
            onPress={props.onPressChanceUsers}
          />
        )}
      </View>
      {props.isButtom && (
        <View style={styles.back}>
          <IconButton
            aria-label="Volver"
            type="regular"
            name="Arrowback"
            size="ExtraSmall"
            bgColor="secondary"
            style={styles.backButton}
            onPress={props.onPress}
          />
        </View>
      )}
      <View
        style={[
          styles.panel,
          (withPaddingBottom || caseCondition) && [aboveTabs, props.isButtom && styles.belowButton],
          panelStyle,
        ]}
      >
        {caseCondition && caseCondition in keys ? (
          <NotAccess caseCondition={caseCondition} />
        ) : (
          props.children
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: '#000000' },
  whole: { flex: 1 },
  grow: { flexGrow: 1 },
  reachingBelow: { marginBottom: -110 },
  blocking: StyleSheet.absoluteFill,
  tabs: { position: 'absolute', bottom: 0, zIndex: 2 },
  subHeader: { marginTop: 15, marginBottom: 22 },
  apart: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingRight: 20,
  },
  back: { alignSelf: 'flex-end', marginVertical: -22, marginRight: 20, zIndex: 1 },
  backButton: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  // The back button reaches 22 points into the panel. Screens keep 20 free by themselves.
  belowButton: { paddingTop: 8 },
  // A browser would take `flex: 0` alone for no height at all.
  ownHeight: { flex: 0, flexBasis: 'auto' },
  panel: { flex: 1, overflow: 'hidden', backgroundColor: roles.panel, borderTopLeftRadius: 40 },
});
