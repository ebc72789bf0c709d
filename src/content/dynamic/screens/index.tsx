import { isTrue } from 'helpers/values';
import type { ComponentType } from 'react';
import type { DynamicContentProps } from './ArticleView';
import { DynamicArticle } from './DynamicArticle';
import { DynamicCampaign } from './DynamicCampaign';
import { DynamicHero } from './DynamicHero';
import { DynamicJourney } from './DynamicJourney';
import { DynamicPackage } from './DynamicPackage';

/** If the screen is opened by a link, `modal` is a string. */
type Props = { route: { params?: { id?: string; modal?: boolean | string } } };

const asScreen =
  (Content: ComponentType<DynamicContentProps>) =>
  ({ route }: Props) => {
    const { id = '', modal } = route.params ?? {};
    // A link can change the id of a screen that is already open. The key then resets the screen to
    // its first page.
    return <Content key={id} id={id} modal={isTrue(modal)} testID={id} />;
  };

export const DynamicArticleScreen = asScreen(DynamicArticle);
export const DynamicCampaignScreen = asScreen(DynamicCampaign);
export const DynamicHeroScreen = asScreen(DynamicHero);
export const DynamicJourneyScreen = asScreen(DynamicJourney);
export const DynamicPackageModal = asScreen(DynamicPackage);

export { DynamicTextViewScreen } from './DynamicTextViewScreen';
