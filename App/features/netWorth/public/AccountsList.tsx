/*
 * Builds the sectioned list of a member's accounts from the groups it is given and from the
 * pending portals in the Apollo cache. Each section carries its group and position, and renderRow
 * uses the group to choose the row component. Presses on header and footer links pass through
 * linkFor, which informs a listener and then calls link; the portal rows call link directly. That
 * function decides between the caller's handlers and the built-in linking flow.
 */
import type { RealAsset } from 'net-worth/types';
import type { SectionListProps } from 'react-native';
import { RefreshableSectionList } from '@/components/scrolling/RefreshableSectionList';
import { LIST_INITIAL_NUM_TO_RENDER } from '@/constants/screens';
import { shouldRelinkPortal } from '@/features/accountLinking/public/portalPredicates';
import { startAccountLinking } from '@/features/accountLinking/public/startAccountLinking';
import { snakeCase } from '@/formatters/letterCase';
import { useStartFlow } from '@/fsm/useStartFlow';
import { useGetAccountsListDataQuery } from '@/graphql/generated/hooks';
import { ApplicationStyles } from '@/theme';
import { AccountsListFinancialPortalRow } from '../accountsList/AccountsListFinancialPortalRow';
import { AccountsListPropertyRow } from '../accountsList/AccountsListPropertyRow';
import { AccountsListSectionFooter } from '../accountsList/AccountsListSectionFooter';
import { AccountsListSectionHeader } from '../accountsList/AccountsListSectionHeader';
import { AccountsListSelfReportedFinancialAccountRow } from '../accountsList/AccountsListSelfReportedFinancialAccountRow';
import { AccountsListYodleeAccountRow } from '../accountsList/AccountsListYodleeAccountRow';
import type { AccountGroup, AccountsListAnalyticsConfig, LinkRequest, PendingPortal } from './accountGroups';

type Item = AccountGroup['accounts'][number] | PendingPortal;

interface Section {
  /**
   * Counts the pending portals too: the first group has index 1 when they are shown and 0 when
   * they are not.
   */
  sectionIndex: number;
  /** The pending portals are no group. */
  group?: AccountGroup;
}

type LinkListener = (link: { sectionName: string }) => void;

/**
 * Further list props are spread after the ones set here, so a caller can override any default,
 * even the renderers.
 */
interface Props extends Omit<SectionListProps<Item, Section>, 'sections'> {
  accountGroupsData: readonly AccountGroup[];
  analyticsConfig?: AccountsListAnalyticsConfig;
  /** Without it the list starts the linking itself. */
  onPressLinkAccount?: (request: LinkRequest) => void;
  /**
   * Without it the link of a property group informs its listener and does nothing else.
   */
  onPressAddProperty?: () => void;
  /** These two only hear of the press. */
  onPressSectionHeaderLink?: LinkListener;
  onPressSectionFooterLink?: LinkListener;
}

/**
 * What a row is follows from its section, not from the shape of the item: no group means a portal,
 * a "PROPERTY" group means a real asset. Both predicates therefore need the group of the very
 * section the item came from.
 */
const isPortal = (item: Item, group?: AccountGroup): item is PendingPortal => !group && !!item;
const isAsset = (item: Item, group?: AccountGroup): item is RealAsset => group?.type === 'PROPERTY' && !!item;

/** The member's accounts in groups, each with a way to link another. Institutions without accounts stand first. */
export function AccountsList({
  accountGroupsData,
  analyticsConfig = {},
  onPressLinkAccount,
  onPressAddProperty,
  onPressSectionHeaderLink,
  onPressSectionFooterLink,
  ...listProps
}: Props) {
  const startFlow = useStartFlow();
  // With "cache-only" this sends no request. It shows what other queries have stored, and until
  // then data is undefined and the section is left out.
  const portals = useGetAccountsListDataQuery({ fetchPolicy: 'cache-only' }).data?.financialPortalsWithoutAccounts;
  // An empty portal list adds no section at all. The positions are given in a second pass, after
  // portals and groups have been joined, so that they match the order on the screen.
  const sections = [
    ...(portals?.length ? [{ key: 'pending_portals', data: portals }] : []),
    ...accountGroupsData.map((group) => ({
      key: `${snakeCase(group.groupTitle)}_accounts`,
      data: group.accounts,
      group,
    })),
  ].map((section, sectionIndex) => ({ ...section, sectionIndex }));

  // The order of the cases matters: a property request goes to onPressAddProperty even when
  // onPressLinkAccount is given. Any other request goes to the caller's handler if there is one,
  // and starts the linking flow only without it.
  const link = (request: LinkRequest) => {
    if (request.type === 'PROPERTY') onPressAddProperty?.();
    else if (onPressLinkAccount) onPressLinkAccount(request);
    else startFlow((containerId) => startAccountLinking(containerId, request));
  };
  // Makes the press handler for one group. The listener hears the section name first, then the
  // request goes to link with the group's provider and type.
  const linkFor =
    ({ groupTitle: sectionName, providerType, type }: AccountGroup, listener?: LinkListener) =>
    () => {
      listener?.({ sectionName });
      link({ providerType, sectionName, type });
    };

  const renderRow = (item: Item, index: number, { group, sectionIndex }: Section) => {
    // Has to come before the other kinds. A portal has no group, so it would fail isAsset as well
    // and end up in an account row. Its row gets a press handler only if shouldRelinkPortal
    // agrees.
    if (isPortal(item, group)) {
      return (
        <AccountsListFinancialPortalRow
          financialPortal={item}
          index={index}
          sectionIndex={sectionIndex}
          analyticsConfig={analyticsConfig.providerRowImpression}
          onPress={shouldRelinkPortal(item) ? link : undefined}
        />
      );
    }
    const place = {
      groupTitle: group?.groupTitle,
      index,
      sectionIndex,
      analyticsConfig: analyticsConfig.accountRowImpression,
    };
    if (isAsset(item, group)) return <AccountsListPropertyRow assetDetails={item} {...place} />;
    // Not every type in the union has this field, hence the "in" test before the read. An account
    // that has the field set to false still gets the Yodlee row.
    return '_isSelfReported' in item && item._isSelfReported ? (
      <AccountsListSelfReportedFinancialAccountRow account={item} {...place} />
    ) : (
      <AccountsListYodleeAccountRow account={item} {...place} />
    );
  };

  return (
    <RefreshableSectionList<Item, Section>
      style={ApplicationStyles.screen.mainContainer}
      sections={sections}
      keyExtractor={({ id }) => id}
      initialNumToRender={LIST_INITIAL_NUM_TO_RENDER}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      renderItem={({ item, index, section }) => renderRow(item, index, section)}
      renderSectionHeader={({ section: { group, sectionIndex } }) =>
        group ? (
          <AccountsListSectionHeader
            group={group}
            sectionIndex={sectionIndex}
            impression={analyticsConfig.sectionHeaderImpression}
            onPressLink={linkFor(group, onPressSectionHeaderLink)}
          />
        ) : null
      }
      renderSectionFooter={({ section: { group, sectionIndex } }) =>
        group ? (
          <AccountsListSectionFooter
            group={group}
            sectionIndex={sectionIndex}
            impression={analyticsConfig.sectionFooterImpression}
            onPressLink={linkFor(group, onPressSectionFooterLink)}
          />
        ) : null
      }
      {...listProps}
    />
  );
}
