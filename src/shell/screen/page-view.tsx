import { useTextScale } from '@/kit/text/text-scale';
import { WebView } from '@/platform/web-view';
import type { WebViewProps } from '@/platform/web-view-props';
import { TransparentLoading } from '../loading';

/** Keeps the page's foot above the tab bar, which grows with the letters. */
const FOOT = 65;

/** A page that fills the panel of a native screen. */
export function PageView(props: WebViewProps) {
  return (
    <WebView
      loading={<TransparentLoading />}
      style={{ marginTop: 20, marginBottom: FOOT * useTextScale() }}
      {...props}
    />
  );
}
