import { type ReactNode, useEffect, useRef, useState } from 'react';
import { FlatList, type FlatListProps, type GestureResponderEvent, View } from 'react-native';
import { Pagination } from '@/kit/pagination/pagination';

interface PagerProps<Item> extends Omit<FlatListProps<Item>, 'data'> {
  data: readonly Item[];
  /** Rows of a page. */
  numItems: number;
  /** The page count to tell while everything fits on one page. */
  numPages?: number;
  /** Nothing is drawn, but the page is kept. */
  loading?: boolean;
  renderPagination?: boolean;
  beforePager?: ReactNode;
  afterPager?: ReactNode;
  hasPadding?: boolean;
  /** Hears the page at first, after each choice, and when the count changes. */
  onPageChange?: (event: GestureResponderEvent | undefined, page: number, count: number) => void;
}

/** A list that is all here already, shown one page at a time. */
export function Pager<Item>({
  data,
  numItems,
  numPages = 1,
  loading = false,
  renderPagination = true,
  beforePager,
  afterPager,
  hasPadding = true,
  onPageChange,
  ...list
}: PagerProps<Item>) {
  const view = useRef<FlatList<Item>>(null);
  const [page, choose] = useState(1);
  const count = data.length > numItems ? Math.ceil(data.length / numItems) : numPages || 1;
  // A page that has gone doesn't come back with a longer list.
  if (page > count) choose(count);

  useEffect(() => {
    onPageChange?.(undefined, page, count);
  }, [count]);

  function turnTo(event: GestureResponderEvent, next: number) {
    if (next === page) return;
    choose(next);
    view.current?.scrollToOffset({ offset: 0, animated: true });
    onPageChange?.(event, next, count);
  }

  if (loading) return null;
  return (
    <FlatList
      ref={view}
      data={data.slice((page - 1) * numItems, page * numItems)}
      keyExtractor={(_, row) => `${page}-${row}`}
      contentContainerStyle={hasPadding && { paddingHorizontal: 20 }}
      ListFooterComponent={
        <View style={{ marginVertical: 16 }}>
          {beforePager}
          {renderPagination && (
            <Pagination page={page} count={count} boundaryCount={0} onPageChange={turnTo} />
          )}
          {afterPager}
        </View>
      }
      {...list}
    />
  );
}
