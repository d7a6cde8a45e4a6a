export { FriendsLevel as default } from './FriendsLevel.ts';
