import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { Container } from '@/shell/container/container';
import { goToHome } from '@/shell/navigation';
import { PageView } from '@/shell/screen/page-view';
import { showServiceError } from '@/shell/service-error';
import { originOf } from '@/web-apps/addresses';

/** The outside party that measures with the camera. Its page may lead on to others. */
export function SdkAnura() {
  const { uri = '' } = (useRoute().params ?? {}) as { uri?: string };
  const isPage = originOf(uri) !== '';
  useEffect(() => {
    if (!isPage) showServiceError(goToHome);
  }, [isPage]);

  return (
    <Container withScroll={false} withPaddingBottom={false}>
      {isPage && (
        <PageView
          label="Medición con la cámara"
          source={{ uri }}
          usesSensors
          phone={{ allowsInlineMediaPlayback: true, mediaPlaybackRequiresUserAction: false }}
        />
      )}
    </Container>
  );
}
