/*
 * Shows the page whose address arrives in the route parameter uri, filling the container without a
 * scroll of its own. An address without an origin draws nothing and raises the service error
 * instead, with goToHome as its way out.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { Container } from '@/shell/container/container';
import { goToHome } from '@/shell/navigation';
import { PageView } from '@/shell/screen/page-view';
import { useScreenName } from '@/shell/screen/use-screen-name';
import { showServiceError } from '@/shell/service-error';
import { originOf } from '@/web-apps/addresses';

const NAME = 'Medición con la cámara';

/** The outside party that measures with the camera. Its page may lead on to others. */
export function SdkAnura() {
  // Opening the route without parameters gives an empty uri, which then fails the isPage test like
  // any unusable address.
  const { uri = '' } = (useRoute().params ?? {}) as { uri?: string };
  const isPage = originOf(uri) !== '';
  useScreenName(NAME);
  // Showing the error is a side effect, so it waits for the commit and doesn't repeat on renders
  // where isPage stays the same.
  useEffect(() => {
    if (!isPage) showServiceError(goToHome);
  }, [isPage]);

  return (
    <Container withScroll={false}>
      {isPage && (
        <PageView
          label={NAME}
          source={{ uri }}
          usesSensors
          phone={{ allowsInlineMediaPlayback: true, mediaPlaybackRequiresUserAction: false }}
        />
      )}
    </Container>
  );
}
