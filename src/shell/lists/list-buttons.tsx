import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import { Card, CardContent } from '@/kit/card/card';
import { List } from '@/kit/list/list';
import { Skeleton } from '@/kit/skeleton/skeleton';
import { Text } from '@/kit/text/text';
import { LayoutActions } from '../layout-actions';
import type { MenuItem } from '../menus/menu-items';
import { ModalFactories } from '../modal-factories';
import { RowArrow } from './row-arrow';

interface ListButtonsProps {
  data: readonly MenuItem[];
  callbackAction?: (action: string, params?: object) => void;
  ListFooterComponent?: ReactNode;
}

/** The menu of a feature's home, one card for each thing to do. */
export function ListButtons({ data, callbackAction, ListFooterComponent }: ListButtonsProps) {
  const run = ({ action, params }: MenuItem) =>
    action === 'OpenModal'
      ? LayoutActions.notifyModal(ModalFactories.disabledByContingency)
      : callbackAction?.(action, params);
  return (
    <View style={styles.list}>
      <List>
        {data.map((item, at) => {
          // The remote menu may name an option twice.
          const key = `${item.id} ${at}`;
          if (item.loading) return <Skeleton key={key} h={50} />;
          if (item.hide) return null;
          return (
            <Card key={key} onPress={() => run(item)}>
              <CardContent row style={styles.card}>
                <Text variant="h4" wholeWords style={styles.title}>
                  {convertFirstUpperAndLowerCase(item.titulo)}
                </Text>
                <RowArrow />
              </CardContent>
            </Card>
          );
        })}
      </List>
      {ListFooterComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 20, paddingTop: 20, paddingBottom: 32 },
  card: { gap: 12 },
  title: { flex: 1 },
});
