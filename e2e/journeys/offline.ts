import { journey } from '../journey';
import { press, signIn, untilInTabs } from '../steps';

journey('x', async ({ page }) => {
});
