import type { TypePolicies } from '@apollo/client';
import { getMainTabs } from '@/navigation/getMainTabs';

/** `Query.mainTabs` is answered on the device. */
export const mainTabsPolicy: TypePolicies = { Query: { fields: { mainTabs: { read: getMainTabs } } } };
