import { AppRegistry, ScrollView, View } from 'react-native';
import { Text } from '@/kit/text/text';
import { loadFonts } from '@/kit/text/load-fonts';
import { inputSections } from '@/kit/gallery/inputs';
import { choiceSections } from '@/kit/gallery/choices';
loadFonts();
function Try() {
  return <ScrollView style={{ backgroundColor: '#F1F1F1' }} contentContainerStyle={{ padding: 15, gap: 40 }}>
    {[...inputSections, ...choiceSections].map(({ title, Example }) => <View key={title} testID={title} style={{ gap: 12 }}><Text role="heading" variant="h3" bold>{title}</Text><Example /></View>)}
  </ScrollView>;
}
AppRegistry.registerComponent('try', () => Try);
AppRegistry.runApplication('try', { rootTag: document.getElementById('root') });
