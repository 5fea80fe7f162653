import './joining';
import './links';
import './nextMember';
import './offline';
import './signIn';

export { allJourneys } from '../journey';
