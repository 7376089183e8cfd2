import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Text } from '@/kit/text/text';
import { reportCrash } from '@/platform/monitoring';
import { goToHome } from '@/shell/navigation';

interface ScreenBoundaryProps {
  children: ReactNode;
}

/** A screen that breaks takes nothing else down: the member is told, and finds his way home. */
export class ScreenBoundary extends Component<ScreenBoundaryProps, { isBroken: boolean }> {
  state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  componentDidCatch(error: Error) {
    reportCrash(error);
  }

  render() {
    if (!this.state.isBroken) return this.props.children;
    return (
      <View style={styles.screen}>
        <Text variant="h3" bold align="center" role="heading">
          Algo salió mal
        </Text>
        <Text align="center">No pudimos mostrar esta pantalla.</Text>
        <Button text="Volver al inicio" onPress={goToHome} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});
