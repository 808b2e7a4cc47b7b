import { useId, useState } from 'react';
import { StyleSheet } from 'react-native';

import { API_URLS } from '@/api/urls';
import { CustomButton } from '@/components/buttons';
import { FormCard } from '@/components/Card';
import { FormChoice } from '@/components/Choice';
import { CustomTextInput } from '@/components/CustomTextInput';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { FormScroll } from '@/components/FormScroll';
import { showAlert, submit, toastForCommonError } from '@/components/messages';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { useAction } from '@/session/actions';
import { AppNavigator } from '@/session/navigator';
import { getArnIDforAPI, getClientIDforAPI, getLoginData } from '@/session/sessionStore';
import { pageMargin, space } from '@/theme/layout';
import { messageOf, type Fields } from '@/utils/fields';
import { codeIn } from '@/utils/typed';

import { helpChecks, helpFormOf, queryTypes, type HelpForm } from './help';

const help = ({ name, email, moblieNo, queryType, message }: HelpForm) => ({
  url: API_URLS.help,
  form: {
    agent_id: getArnIDforAPI(),
    user_id: getClientIDforAPI(),
    full_name: name,
    email_id: email,
    mobile_no: moblieNo,
    query_type: queryType,
    message,
  },
  // Accepted or not, the platform has something to say.
  read: (reply: Fields) => reply,
});

export function HelpScreen() {
  const [form, setForm] = useState(() => helpFormOf(getLoginData()));
  const write = (field: keyof HelpForm) => (text: string) => setForm((now) => ({ ...now, [field]: text }));

  // A message that is on its way tells its end wherever the investor is, and holds up no other one.
  const [callHelpAPI, isLoading] = useAction(['help', useId()], async (_, isInFront) => {
    const reply = await submit(help(form));
    if (!reply) return;
    if (reply.status && isInFront()) AppNavigator.goBack();
    const message = messageOf(reply);
    if (message) showAlert({ title: 'Message', message, primaryButton: 'Ok' });
    else if (!reply.status) toastForCommonError();
  });
  const { told, pass } = useChecks(helpChecks(form));

  return (
    <Page title="Help" isBusy={isLoading}>
      <FormScroll contentContainerStyle={styles.page}>
        <Text look="body" tone="quiet" isCentered>
          Got something important to say or have suggestions for us?
        </Text>
        <FaultArea value={told}>
          <FormCard>
            <CustomTextInput
              name="personName"
              header="Name"
              placeHolder="Name"
              value={form.name}
              onChangeText={write('name')}
            />
            <CustomTextInput
              name="mobile"
              header="Mobile No."
              placeHolder="Mobile No."
              keyboardType="phone-pad"
              value={form.moblieNo}
              onChangeText={write('moblieNo')}
            />
            <CustomTextInput
              name="email"
              header="Email ID"
              placeHolder="Email ID"
              keyboardType="email-address"
              value={form.email}
              clean={codeIn}
              onChangeText={write('email')}
            />
            <FormChoice
              name="queryType"
              title="Select query type"
              placeholderText="Select query type"
              options={queryTypes}
              textOf={String}
              chosen={form.queryType || undefined}
              onChoose={write('queryType')}
            />
            <CustomTextInput
              name="message"
              header="Enter your Query"
              placeHolder="Enter your Query"
              multiline
              inputStyle={styles.query}
              value={form.message}
              onChangeText={write('message')}
            />
          </FormCard>
        </FaultArea>
        <CustomButton text="Submit" onPress={() => pass() && callHelpAPI()} />
      </FormScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.l, padding: pageMargin },
  query: { height: undefined, minHeight: 72, maxHeight: 120, paddingVertical: space.s, textAlignVertical: 'top' },
});
