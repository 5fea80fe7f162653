import { QHDeepLink } from '@/boot/native';

/** As if it had come from outside. Where it leads nowhere, the routing says so. */
export const followLink = (url: string) => QHDeepLink.route(url, () => {});
