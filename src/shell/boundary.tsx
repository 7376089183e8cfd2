import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Text } from '@/kit/text/text';
import { reportCrash } from '@/platform/monitoring';

interface BoundaryProps {
  children: ReactNode;
  /** Tells what can't be shown. */
  text: string;
  /** The button that leads on, and what it does before the content is drawn anew. */
  wayOut: string;
  onLeave: () => void;
}

/** What can't be drawn takes nothing else down: the member is told, and has a way out. */
export class Boundary extends Component<BoundaryProps, { isBroken: boolean }> {
  state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  componentDidCatch(error: Error) {
    reportCrash(error);
  }

  /** Tries again with other content. */
  componentDidUpdate({ children }: BoundaryProps) {
    if (this.state.isBroken && children !== this.props.children) this.setState({ isBroken: false });
  }

  leave = () => {
    this.props.onLeave();
    this.setState({ isBroken: false });
  };

  render() {
    if (!this.state.isBroken) return this.props.children;
    return (
      <View style={styles.place}>
        <Text variant="h3" bold align="center" role="heading">
          Algo salió mal
        </Text>
        <Text align="center">{this.props.text}</Text>
        <Button text={this.props.wayOut} onPress={this.leave} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});
