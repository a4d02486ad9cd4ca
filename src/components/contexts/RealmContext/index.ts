export { RealmContext, useRealm } from './RealmContext';
