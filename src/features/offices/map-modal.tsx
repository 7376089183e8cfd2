import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { WebView } from '@/platform/web-view';
import { findPosition } from '@/session/location';
import { useAlertStore } from '@/shell/alert-store';
import { PAGE_COVER } from '@/shell/loading';
import { ObserverConnection } from '@/shell/observer-connection';
import { useCloseSheet } from '@/shell/sheet-closing';
import { getMicrofrontUrl, isPageOf } from '@/web-apps/addresses';
import { bootText } from '@/web-apps/hosts-store';
import { sessionBootData } from '@/web-apps/session-boot';
import { mapBootData, type Place } from './map-boot-data';
import type { Office } from './office-services';

interface MapModalProps {
  office: Office;
  place: Place;
}

async function readBootData({ office, place }: MapModalProps) {
  const [session, position] = await Promise.all([sessionBootData(), findPosition()]);
  return bootText({ ...session, map: mapBootData(office, place, position?.coords) });
}

/** Our map page in the bottom sheet. */
export function MapModal({ office, place }: MapModalProps) {
  const onClose = useCloseSheet();
  const { height } = useWindowDimensions();
  const [boot, setBoot] = useState<string>();
  const giveUp = () => {
    onClose();
    useAlertStore.getState().showAlert({ messageId: 'error' });
  };
  useEffect(() => {
    readBootData({ office, place }).then(setBoot, giveUp);
  }, [office]);

  return (
    <View style={styles.sheet}>
      <View style={{ height: height * 0.6 }}>
        {boot ? (
          <WebView
            label="Mapa de la oficina"
            source={{ uri: getMicrofrontUrl('map') }}
            userAgent={boot}
            keepsTo={(url) => isPageOf('MAP', url)}
            usesSensors
            loading={PAGE_COVER}
            onFail={() => ObserverConnection.isConnected && giveUp()}
            phone={{
              nestedScrollEnabled: true,
              bounces: false,
              showsVerticalScrollIndicator: false,
              androidLayerType: 'hardware',
            }}
          />
        ) : (
          PAGE_COVER
        )}
      </View>
      <Button text="Cerrar" variant="outlined" onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 16 } });
