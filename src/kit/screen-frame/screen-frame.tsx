import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useContext } from 'react';
import {
  type GestureResponderEvent,
  ScrollView,
  StatusBar,
  type StatusBarStyle,
  StyleSheet,
  View,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useTheme } from '../context/quorvane-context';
import { IconButton } from '../icon-button/icon-button';

export type ContainerProps = {
  colors?: { statusBar?: string };
  barStyle?: StatusBarStyle;
  header?: ReactNode;
  subHeader?: ReactNode;
  /** Shows the back button, which stays while the rest scrolls. */
  isButtom?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  children?: ReactNode;
};

/** A whole screen: a header on a blue gradient above the light panel with the content. */
export function Container({
  colors,
  barStyle = 'light-content',
  header,
  subHeader,
  isButtom = false,
  onPress,
  children,
}: ContainerProps) {
  const theme = useTheme();
  const statusBar = colors?.statusBar ?? theme.colors.otherColors.statusBar;
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <LinearGradient
      colors={['#0071A3', '#00527B']}
      start={{ x: 0, y: 0 }}
      end={{ x: 0, y: 1 }}
      style={styles.screen}
    >
      <StatusBar barStyle={barStyle} />
      {/* Phones draw the status bar over the application, without a colour of its own. */}
      <View style={{ height: insets?.top, backgroundColor: statusBar }} />
      <View style={styles.header}>{header}</View>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[1]}
        contentContainerStyle={styles.content}
      >
        <View style={styles.subHeader}>{subHeader}</View>
        <View style={styles.buttonRow}>
          {isButtom && (
            <IconButton
              name="Arrowback"
              aria-label="Volver"
              size="ExtraSmall"
              bgColor="secondary"
              onPress={onPress}
              style={styles.button}
            />
          )}
        </View>
        <View style={styles.panel}>
          <SafeAreaInsetsContext value={insets && { ...insets, top: 0 }}>
            {children}
          </SafeAreaInsetsContext>
        </View>
      </ScrollView>
    </LinearGradient>
  );
}

export { Container as GradientContainer };

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { borderRadius: 8, zIndex: 1 },
  content: { flexGrow: 1 },
  subHeader: { marginTop: 5 },
  buttonRow: {
    width: '100%',
    alignItems: 'flex-end',
    paddingEnd: 20,
    marginBottom: -22,
    zIndex: 1,
  },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 0 3.84px rgba(0, 0, 0, 0.25)',
  },
  panel: {
    flexGrow: 1,
    paddingHorizontal: 20,
    paddingBottom: 15,
    borderTopLeftRadius: 40,
    backgroundColor: '#f1f1f1',
  },
});
