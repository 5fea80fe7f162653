import './signIn';
