/*
 * Shows the text component in each variant, plain and bold, and then its case, underline,
 * alignment and press options.
 */
import { View } from 'react-native';
import { CaseTypes } from '../text/case-types';
import { Text, VariantText } from '../text/text';
import type { Section } from './section';

const variants = Object.values(VariantText);

export const textSections: Section[] = [
  {
    title: 'Text: variants',
    Example: () =>
      variants.map((variant) => (
        <View key={variant}>
          <Text variant={variant}>{variant}: Autorización de servicios médicos</Text>
          <Text variant={variant} bold>
            {variant}: Autorización de servicios médicos
          </Text>
        </View>
      )),
  },
  {
    title: 'Text: case, line, alignment',
    // The sample mixes capitals inside a word, a hyphenated name, accents and an opening question
    // mark, places where case rules can differ. The empty handler is there to make the last line
    // pressable.
    Example: () => (
      <>
        {Object.values(CaseTypes).map((caseType) => (
          <Text key={caseType} caseType={caseType}>
            hOLA josé-maría, ¿cómo estás?
          </Text>
        ))}
        <Text decorationLine>Subrayado</Text>
        <Text align="center">Centrado</Text>
        <Text align="right">A la derecha</Text>
        <Text onPress={() => {}}>Texto que se puede tocar</Text>
      </>
    ),
  },
];
