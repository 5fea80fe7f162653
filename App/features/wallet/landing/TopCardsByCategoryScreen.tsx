/*
 * Shows the container as a screen, giving it no props.
 */
import { PlayYourCardsRightContainer } from './PlayYourCardsRightContainer';

export const TopCardsByCategoryScreen = () => <PlayYourCardsRightContainer />;
