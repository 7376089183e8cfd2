/*
 * Shows one host's web application in a WebView and ties it to MicrofrontEvents, which gets the
 * view's handle, its messages and the request to reload it when it has ended. The same clean-up
 * runs when a page starts and when the component goes, so that a new page inherits no loader or
 * listeners from the last one. Failures and address changes are left to the screen around it.
 */
import type { ReactElement } from 'react';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from '@/platform/web-view';
import type { PageFailure, WebViewHandle } from '@/platform/web-view-props';
import { LayoutActions } from '@/shell/layout-actions';
import { useLayoutStatus } from '@/shell/layout-status';
import { Loading } from '@/shell/loading';
import { tryAgain } from '@/shell/service-error';
import { endTourWithPage } from '@/shell/tour/nav-guide';
import { isPageOf } from '@/web-apps/addresses';
import { type HostKey, MicrofrontEvents } from '@/web-apps/bridge';
import { bootText } from '@/web-apps/hosts-store';
import { forgetListeners, useLiveCheck } from './host-foreground';

interface HostedPageProps {
  hostKey: HostKey;
  label: string;
  uri: string;
  bootData: object;
  loading: ReactElement;
  style?: StyleProp<ViewStyle>;
  onAddressChange: (url: string) => void;
  onFail: (failure: PageFailure) => void;
}

/** One of our web applications, with its boot data and the bridge to the application. */
export function HostedPage(props: HostedPageProps) {
  const { hostKey, bootData, ...page } = props;
  useLiveCheck(hostKey);

  // What a page has switched on ends with it.
  const endPage = () => {
    LayoutActions.notifyLoader(false, hostKey);
    forgetListeners(hostKey);
    // The tour goes on in the private page, so the start of a public page must leave it alone.
    if (hostKey === 'MAIN') endTourWithPage();
  };
  // Nothing happens on mounting: the effect hands endPage over as its own clean-up, to run on
  // unmounting with the hostKey of the first render.
  useEffect(() => endPage, []);

  // React calls the returned function when the view is detached. It names the view as well as the
  // host, so the bridge can tell which one is leaving.
  const register = (view: WebViewHandle | null) => {
    MicrofrontEvents.addMicrositeRef(hostKey, view);
    return () => MicrofrontEvents.removeMicrositeRef(hostKey, view);
  };
  // The boot data travels as the user agent, and just to an address that belongs to the host;
  // another address gets undefined.
  return (
    <WebView
      ref={register}
      label={page.label}
      source={{ uri: page.uri }}
      userAgent={isPageOf(hostKey, page.uri) ? bootText(bootData) : undefined}
      loading={page.loading}
      style={page.style}
      keepsTo={(url) => isPageOf(hostKey, url)}
      usesSensors
      onMessage={(text, sender) =>
        MicrofrontEvents.handleMessage(text, sender, { callerKey: hostKey })
      }
      onStart={endPage}
      onAddressChange={page.onAddressChange}
      onFail={page.onFail}
      onEnded={() => MicrofrontEvents.reload(hostKey)}
      phone={{
        bounces: false,
        showsVerticalScrollIndicator: false,
        androidLayerType: hostKey === 'MAIN' ? 'hardware' : undefined,
      }}
    />
  );
}

/** Covers a host's screen while its page asks for that. */
export function PageLoader({ hostKey }: Pick<HostedPageProps, 'hostKey'>) {
  // The store holds one host key at a time, so the other host's screen gets false here, which
  // React draws as nothing.
  return useLayoutStatus((state) => state.pageLoader === hostKey) && <Loading />;
}

/** For a page that did not load: ends when it is time for another address. */
export const untilTriedAgain = () => new Promise<void>((resolve) => void tryAgain(resolve));
