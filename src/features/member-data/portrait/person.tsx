import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { capitalizeFirstLetter } from '@/core/text';
import { Avatar } from '@/kit/avatar/avatar';
import { useTheme } from '@/kit/context/quorvane-context';
import { Text } from '@/kit/text/text';
import type { IconSizes } from '@/kit/theme/theme';

interface PersonProps {
  name: string;
  kinship?: string;
  photo?: string;
  /** What the photograph shows, for who can't see it. */
  alt?: string;
  /** A button at the edge of the photograph. */
  icon?: ReactElement<{ size?: IconSizes }>;
}

/** Whose data a screen shows. */
export function Person({ name, kinship, photo, alt = '', icon }: PersonProps) {
  const { main } = useTheme().colors.primaryColors;
  const uri = photo || GlobalData.StringConstants.IMAGEN_PERFIL_DEFAULT;
  return (
    <View style={styles.person}>
      <Avatar src={{ uri }} alt={alt} icon={icon} />
      <Text variant="h3" bold align="center" style={{ color: main }}>
        {capitalizeFirstLetter(name)}
      </Text>
      {kinship && <Text caseType="Title Case">{kinship}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ person: { alignItems: 'center', gap: 12 } });
