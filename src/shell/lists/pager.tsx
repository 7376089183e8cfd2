import { Fragment, type ReactNode, useContext, useEffect, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { List } from '@/kit/list/list';
import { Pagination } from '@/kit/pagination/pagination';
import { ScrollToTop } from '../container/screen-scroll';

interface PagerProps<Item> {
  data: readonly Item[];
  /**
   * What the member has chosen to see. Another choice begins on its first page, with rows of its own;
   * what stands around the list stays, and keeps the keyboard's focus.
   */
  choice?: string;
  renderItem: (row: { item: Item; index: number }) => ReactNode;
  keyExtractor?: (item: Item) => string;
  /** Rows of a page. */
  numItems: number;
  /** The page count to tell while everything fits on one page. */
  numPages?: number;
  /** Nothing is drawn, but the page is kept. */
  loading?: boolean;
  renderPagination?: boolean;
  ListHeaderComponent?: ReactNode;
  ListEmptyComponent?: ReactNode;
  beforePager?: ReactNode;
  afterPager?: ReactNode;
  hasPadding?: boolean;
  /** Its gap also lies between the rows. */
  contentContainerStyle?: ViewStyle;
  /** Hears the page at first, after each choice, and when the count changes. */
  onPageChange?: (event: GestureResponderEvent | undefined, page: number, count: number) => void;
}

/**
 * A list that is all here already, shown one page at a time. It scrolls with its screen: under a
 * title in large letters it would have no room of its own.
 */
export function Pager<Item>(props: PagerProps<Item>) {
  const { data, numItems, numPages = 1, renderPagination = true, hasPadding = true } = props;
  const { renderItem, keyExtractor, onPageChange } = props;
  const scrollToTop = useContext(ScrollToTop);
  const [page, choose] = useState(1);
  const [choice, follow] = useState(props.choice);
  if (choice !== props.choice) {
    follow(props.choice);
    choose(1);
  }
  const count = data.length > numItems ? Math.ceil(data.length / numItems) : numPages || 1;
  // A list that got shorter shows its last page, and stays there when it grows.
  if (page > count) choose(count);

  useEffect(() => {
    onPageChange?.(undefined, page, count);
  }, [count]);

  function turnTo(event: GestureResponderEvent, next: number) {
    if (next === page) return;
    choose(next);
    scrollToTop();
    onPageChange?.(event, next, count);
  }

  if (props.loading) return null;
  const style: ViewStyle = props.contentContainerStyle ?? (hasPadding ? styles.padded : {});
  return (
    <View style={style}>
      {props.ListHeaderComponent}
      {data.length === 0 && props.ListEmptyComponent}
      {data.length > 0 && (
        <List key={choice} style={{ gap: style.gap ?? 0 }}>
          {data.slice((page - 1) * numItems, page * numItems).map((item, index) => (
            <Fragment key={keyExtractor?.(item) ?? `${page}-${index}`}>
              {renderItem({ item, index })}
            </Fragment>
          ))}
        </List>
      )}
      <View style={styles.footer}>
        {props.beforePager}
        {renderPagination && (
          <Pagination page={page} count={count} boundaryCount={0} onPageChange={turnTo} />
        )}
        {props.afterPager}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  padded: { paddingHorizontal: 20 },
  footer: { marginVertical: 16 },
});
