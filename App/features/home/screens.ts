export { NotificationsScreen } from './notifications/NotificationsScreen';
export { MoneyInReviewScreen } from './stories/MoneyInReviewScreen';
export { HomeScreen } from './tab/HomeScreen';
