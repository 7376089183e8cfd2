import { useState } from 'react';
import { WebView } from '@/platform/web-view';
import type { PageFailure, WebViewProps } from '@/platform/web-view-props';
import { COMPONENT_FAILED } from '@/web-apps/component-page';
import { useFrameSizes } from '../frame-sizes';
import { PAGE_COVER } from '../loading';
import { Loaded } from './loaded';

/** Between the page's foot and the tab bar. */
const ABOVE_TABS = 14;

interface PageViewProps extends WebViewProps {
  /** An error status is no failure: the page tells of it. */
  showsOwnErrors?: boolean;
}

/** A page that fills the panel of a native screen. One that doesn't load can be asked for again. */
export function PageView({ showsOwnErrors, style, onFail, onMessage, ...props }: PageViewProps) {
  const [hasFailed, setFailed] = useState(false);
  const foot = useFrameSizes(({ tabBar }) => tabBar + ABOVE_TABS);

  function fail(failure: PageFailure) {
    if (showsOwnErrors && failure.status !== undefined) return;
    setFailed(true);
    onFail?.(failure);
  }

  if (hasFailed) {
    return (
      <Loaded from={{ status: 'error', refetch: () => setFailed(false) }}>{() => null}</Loaded>
    );
  }
  return (
    <WebView
      loading={PAGE_COVER}
      style={[{ marginTop: 20, marginBottom: foot }, style]}
      onFail={fail}
      onMessage={(text, sender) =>
        text === COMPONENT_FAILED ? setFailed(true) : onMessage?.(text, sender)
      }
      {...props}
    />
  );
}
