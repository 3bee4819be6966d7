/*
 * Changes a password in two steps on one page, for both the signed-in and the forgotten case.
 * CodeStep reports the proved phone number through onProved, and that number replaces it with
 * PasswordStep. There is no way back to the first step without leaving the page.
 */
import { PageNavBar } from 'app/components/page/PageNavBar';
import { getStore } from 'framework/core/storage';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { CodeStep } from '../login/CodeStep';
import { PasswordStep } from '../login/PasswordStep';
import type { PasswordParams } from '../routes';

/** First the phone number is proved by an SMS code, then the new password is chosen. */
export function SetPassword({ title, needLogout, needOrigonPassword }: PasswordParams & { title: string }) {
  const [account, setAccount] = useState('');
  // Empty until a number is proved; its being filled is what selects the second step.
  const [proved, setProved] = useState('');
  useEffect(() => {
    // A missing account becomes an empty string. CodeStep's number is fixed just when needLogout
    // is set and an account was found.
    if (needLogout) getStore<string>('account').then((stored = '') => setAccount(stored));
  }, [needLogout]);

  return (
    <View style={styles.page}>
      <PageNavBar>{title}</PageNavBar>
      <ScrollView contentContainerStyle={styles.content}>
        {proved ? (
          <PasswordStep phone={proved} needOld={needOrigonPassword} />
        ) : (
          <CodeStep account={account} fixed={needLogout && !!account} onProved={setProved} />
        )}
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  content: { paddingTop: 4, paddingHorizontal: theme.padding, gap: 24 },
});
