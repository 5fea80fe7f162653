/*
 * Lists the accounts from the `TestAccounts` feature flag and passes the pressed one to
 * `onSelectAccount` while the screen closes. Accounts without a group come first as plain rows;
 * the others sit in an accordion with one section for each group.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Navigation, useScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { isRecord, readList } from '@/boot/readPath';
import { ListItem } from '@/components/cells/ListItem';
import { Accordion } from '@/components/layout/Accordion';
import { useFeatureFlagData } from '@/graphql/featureFlags';
import { ApplicationStyles, DesignTokens } from '@/theme';

const logger = createNamedLogger('TestAccountsScreen');

export interface TestAccount {
  name: string;
  description: string;
  email: string;
  password: string;
  group?: string;
}

/**
 * An entry that lacks a string for one of these three keys is left out of the list without a word.
 */
const isTestAccount = (value: unknown): value is TestAccount =>
  isRecord(value) && ['name', 'email', 'password'].every((key) => typeof value[key] === 'string');

interface Props {
  onSelectAccount: (account: TestAccount) => void;
}

/** Fills the sign-in form for whoever develops or tests the app. The server has the list. */
export function TestAccountsScreen({ onSelectAccount }: Props) {
  const { containerId } = useScreen();
  const accounts = readList(useFeatureFlagData('TestAccounts'), 'accounts').filter(isTestAccount);
  // `flatMap` flattens the empty array away, so accounts without a group add nothing. Groups keep
  // the order of their first account: A, none, B, A gives A, B.
  const groups = new Set(accounts.flatMap(({ group }) => group || []));

  const select = (account: TestAccount) => {
    // Not awaited: the account is handed over even if the screen fails to close.
    Navigation.dismiss(containerId).catch((error) => logger.error('The test accounts could not be closed', error));
    onSelectAccount(account);
  };
  // Called without an argument it shows the accounts that have no group.
  const showRows = (ofGroup?: string) =>
    accounts
      .filter(({ group }) => (group || undefined) === ofGroup)
      .map((account) => (
        <ListItem
          key={account.email}
          title={account.name}
          subtitle={account.description}
          subtitleTextStyle={styles.description}
          onPress={() => select(account)}
        />
      ));

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      {showRows()}
      <Accordion sections={[...groups].map((group) => ({ name: group, title: group, content: showRows(group) }))} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ description: { color: DesignTokens.colors['neutral-darker'] } });
