/*
 * Draws a grid of icons with their names for each of the three families, one section per family.
 * The name lists are read from the icon tables at load, so an icon added there appears here by
 * itself.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icon/icon';
import {
  DecorativeIcons,
  type IconName,
  type IconTypes,
  RegularIcons,
  SolidIcons,
} from '../icon/icon-names';
import { Text } from '../text/text';
import type { Section } from './section';

/**
 * The Record type demands a list for every family, but does not check that a name fits its family.
 * 'Question' is added to the solid list by hand and must occur once, since names are the keys in
 * the grid.
 */
const families: Record<IconTypes, IconName[]> = {
  regular: Object.values(RegularIcons),
  solid: [...Object.values(SolidIcons), 'Question'],
  decorative: Object.values(DecorativeIcons),
};

export const iconSections: Section[] = [
  { title: 'Icon: regular', Example: () => <Names type="regular" /> },
  { title: 'Icon: solid', Example: () => <Names type="solid" /> },
  { title: 'Icon: decorative', Example: () => <Names type="decorative" /> },
];

function Names({ type }: { type: IconTypes }) {
  return (
    <View style={styles.grid}>
      {families[type].map((name) => (
        <View key={name} style={styles.cell}>
          <Icon type={type} name={name} width={40} height={40} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: { width: 75, alignItems: 'center', gap: 4 },
  name: { fontSize: 9, lineHeight: 11 },
});
