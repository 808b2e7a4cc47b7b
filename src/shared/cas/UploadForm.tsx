/*
 * Collects what an upload needs (a client, a PDF and its password), sends it, and then offers the
 * report. The client comes from the props or from the family's list, while the picked file, the
 * password and the id of the last successful upload are kept here. Pressing the button hands
 * client and file to the action, which passes them to `sendStatement` with the password. Its
 * result decides whether the button for the report appears, and the file and password are cleared
 * either way.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import Upload from 'lucide-react-native/icons/upload';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { CardShapes, Unloaded } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { ClientDetailCard } from '@/components/ClientDetailCard';
import { CustomTextInput } from '@/components/CustomTextInput';
import { DocumentPickerView } from '@/components/DocumentPickerView';
import { FormScroll } from '@/components/FormScroll';
import { Loader } from '@/components/loaders';
import { showToast } from '@/components/messages';
import { pickDocument } from '@/platform/documentPicker';
import type { PickedFile } from '@/platform/formFile';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { getClientIDString, getLoginData } from '@/session/sessionStore';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn, textOn } from '@/theme/contrast';
import { space } from '@/theme/layout';

import { ClientPicker } from '../family/ClientPicker';
import { familyClients, type ClientListEntry } from '../family/clients';

import { sendStatement } from './upload';

/**
 * Builds an entry from the login data in the shape of the family's list, so the form can treat
 * both alike. A missing name or PAN becomes an empty text.
 */
const signedIn = (): ClientListEntry => {
  const { name = '', user_pan = '' } = getLoginData();
  return { clientID: getClientIDString(), clientName: name, clientPan: user_pan };
};

interface Props {
  inputHeader: string;
  buttonText: string;
  /** Whose statement it is; without it the investor chooses one of the family. */
  given?: ClientListEntry;
  /**
   * Held by the parent, which forgets it when the dialog is closed.
   */
  chosen?: ClientListEntry;
  onChoose: (client: ClientListEntry) => void;
  onViewReport: (client: ClientListEntry) => void;
}

/**
 * The client is settled in order: the given one, the chosen one, the first of the family, and last
 * the signed-in investor. With a list of A and B and nothing chosen it is A; once B is chosen it
 * is B; an empty list leads to the signed-in investor.
 */
export function UploadForm({ inputHeader, buttonText, given, chosen, onChoose, onViewReport }: Props) {
  const styles = useFormStyles();
  const clients = useAnswer(given ? undefined : familyClients(), { kept: 'session' });
  // True only while the family's list is neither there nor known to be missing. Until then
  // `client` stays undefined, so placeholder shapes are shown and the upload button is disabled,
  // rather than showing the signed-in investor too early.
  const isWaiting = !given && !clients.answer && !clients.isMissing;
  // Without the family's list it can only be the investor's own statement.
  const client = given ?? chosen ?? clients.answer?.[0] ?? (isWaiting ? undefined : signedIn());
  const [file, setFile] = useState<PickedFile>();
  const [password, setPassword] = useState('');
  // The id of the client whose statement was taken last, not a mere flag: the report button shows
  // only while that same client is selected.
  const [uploadedFor, setUploadedFor] = useState('');

  const pickFile = async () => {
    // A pick that fails counts as no pick, and a file selected earlier then stays selected.
    const picked = await pickDocument('application/pdf').catch(() => undefined);
    if (picked) setFile(picked);
  };
  const [upload, isUploading] = useAction(
    ['upload a statement', client?.clientID],
    async (statement: { of: ClientListEntry; file: PickedFile }) => {
      const isTaken = await sendStatement({ clientID: statement.of.clientID, file: statement.file, password });
      if (isTaken) setUploadedFor(statement.of.clientID);
      // `sendStatement` deletes the file at this address however the upload ends, so the file must
      // be picked anew even after a refusal.
      setFile(undefined);
      setPassword('');
    },
  );
  const onUpload = () => {
    Keyboard.dismiss();
    if (client && file) upload({ of: client, file });
    else showToast('Please select file.');
  };

  return (
    <>
      <FormScroll contentContainerStyle={styles.form}>
        {!given && (
          <ClientPicker
            clients={clients.answer}
            client={client}
            onChoose={(chosenClient) => {
              // Choosing takes the report button away for good: after an upload for A, going to B
              // and back to A does not bring it back until another upload succeeds.
              onChoose(chosenClient);
              setUploadedFor('');
            }}
          />
        )}
        {clients.isMissing && <Unloaded what="Your family" asked={clients} />}
        {client ? (
          <ClientDetailCard id={client.clientID} name={client.clientName} pan={client.clientPan} />
        ) : (
          <CardShapes count={1} />
        )}
        <DocumentPickerView
          title="Select CAS PDF"
          selectedTitle="File Selected"
          isSelected={file !== undefined}
          onPress={pickFile}
        />
        <CustomTextInput
          header={inputHeader}
          placeHolder="Enter Password"
          secureTextEntry
          autoCapitalize="none"
          value={password}
          onChangeText={setPassword}
        />
        <CustomButton
          text={isUploading ? 'Uploading...' : buttonText}
          rightImage={Upload}
          imageStyle={styles.upload}
          disabled={isUploading || !client}
          onPress={onUpload}
        />
        {client && uploadedFor === client.clientID && (
          <CustomButton
            look="quiet"
            text="View Report"
            rightImage={ArrowRight}
            imageStyle={styles.report}
            disabled={isUploading}
            onPress={() => onViewReport(client)}
          />
        )}
      </FormScroll>
      {isUploading && <Loader />}
    </>
  );
}

const picture = { width: 18, height: 18 };

const useFormStyles = brandStyles(() =>
  StyleSheet.create({
    form: { gap: space.l, padding: space.l, paddingTop: space.xxl + space.l },
    upload: { ...picture, tintColor: textOn(colors.appPrimaryColor) },
    report: { ...picture, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
  }),
);
