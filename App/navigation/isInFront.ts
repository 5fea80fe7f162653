import { Navigation, type ScreenConfigRecord } from 'shell/navigation';

/** It says from where the member came, and nothing of what the screen shows. */
const SOURCE = 'navigation_source_impression_id';

/** Does the member look at this screen already? Links and toasts come wherever one is. */
export const isInFront = ({ route, passProps = {} }: ScreenConfigRecord) => {
  const front = Navigation.getFrontScreen();
  const isSame = (name: string) => name === SOURCE || front?.passProps?.[name] === passProps[name];
  return front?.route === route && Object.keys(passProps).every(isSame);
};
