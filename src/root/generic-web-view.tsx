import { StyleSheet, View } from 'react-native';
import { readTexts } from '@/core/read';
import { Capitalize } from '@/kit/text/case-types';
import { useAlertStore } from '@/shell/alert-store';
import { Container } from '@/shell/container/container';
import { useFileStore } from '@/shell/files/file-store';
import { navigationRef, openPrivatePath } from '@/shell/navigation';
import { PageTitle } from '@/shell/screen/page-title';
import { PageView } from '@/shell/screen/page-view';
import { withParams } from '@/shell/screen/with-params';
import { MicrofrontEvents } from '@/web-apps/bridge';

/** A document that the private page hands over, with what the frame shows of it. */
export interface GenericWebViewParams {
  html: string;
  baseUrl?: string;
  /** How the name of a saved PDF begins. */
  nameFile: string;
  title: string;
  /** The person's name when the next two are given. */
  subtitle?: string;
  relationship?: string;
  userId?: string;
  chanceUsers?: boolean;
}

const PAGE_BACK_MS = 300;

/** Sends the page below back to its choice of persons, and only then closes this screen. */
function changeUser(): void {
  MicrofrontEvents.goBack('MAIN');
  setTimeout(navigationRef.goBack, PAGE_BACK_MS);
}

/** The PDF of a document's message. */
function pdfIn(message: string): string {
  const { base64 } = JSON.parse(message);
  if (typeof base64 !== 'string' || base64 === '') throw new Error('The message holds no PDF');
  return base64;
}

function savePdf(message: string, nameFile: string): void {
  try {
    const fileName = `${nameFile}${Date.now()}.pdf`;
    const { saveAndPreviewFiles } = useFileStore.getState();
    saveAndPreviewFiles([{ file: pdfIn(message), type: 'Base64', fileName }]);
  } catch {
    useAlertStore.getState().showAlert({ messageId: 'error' });
  }
}

const backToHistory = () => openPrivatePath('/historialSalud');

function DocumentPage({ html, baseUrl, chanceUsers, ...sent }: GenericWebViewParams) {
  const { nameFile, title, subtitle, relationship, userId } = readTexts(
    sent,
    'nameFile',
    'title',
    'subtitle',
    'relationship',
    'userId',
  );
  const user =
    relationship && userId
      ? { name: subtitle, relationship: `${Capitalize(relationship)}:`, document: userId }
      : undefined;
  return (
    <Container
      isButtom
      onPress={backToHistory}
      chanceUsers={chanceUsers}
      onPressChanceUsers={changeUser}
      withScroll={false}
      subHeader={
        <View style={styles.title}>
          <PageTitle title={title} subtitle={user ? undefined : subtitle} user={user} />
        </View>
      }
    >
      <PageView
        label={title}
        source={{ html, baseUrl }}
        onMessage={(message) => savePdf(message, nameFile)}
      />
    </Container>
  );
}

export const GenericWebView = withParams<'GenericWebView'>('html', backToHistory, DocumentPage);

const styles = StyleSheet.create({ title: { flexShrink: 1, paddingLeft: 20 } });
