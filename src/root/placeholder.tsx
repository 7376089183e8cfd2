/*
 * Shows the current route's own name as a heading, a line saying that the screen will be available
 * soon and a button that goes back through the shared navigation ref.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Text } from '@/kit/text/text';
import { navigationRef } from '@/shell/navigation';

/** Stands for a screen that is still to come. */
export function Placeholder() {
  return (
    <View style={styles.screen}>
      <Text variant="h2" bold role="heading">
        {useRoute().name}
      </Text>
      <Text>Esta pantalla estará disponible pronto.</Text>
      <Button text="Volver" onPress={navigationRef.goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20 },
});
