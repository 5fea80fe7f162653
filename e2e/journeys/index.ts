import './joining';
import './links';
import './nextMember';
import './offline';
import './signIn';

// An ES module that imports '../journey' itself gets another copy, without these.
export { allJourneys } from '../journey';
