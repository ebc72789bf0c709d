import { isTrue } from 'helpers/values';
import type { ComponentType } from 'react';
import type { DynamicContentProps } from './ArticleView';
import { DynamicArticle } from './DynamicArticle';
import { DynamicCampaign } from './DynamicCampaign';
import { DynamicHero } from './DynamicHero';
import { DynamicJourney } from './DynamicJourney';
import { DynamicPackage } from './DynamicPackage';

/** Through a link, `modal` arrives as a text. */
type Props = { route: { params?: { id?: string; modal?: boolean | string } } };

const asScreen =
  (Content: ComponentType<DynamicContentProps>) =>
  ({ route }: Props) => {
    const { id = '', modal } = route.params ?? {};
    // A link can hand the open screen another id, which begins at its own first page.
    return <Content key={id} id={id} modal={isTrue(modal)} testID={id} />;
  };

export const DynamicArticleScreen = asScreen(DynamicArticle);
export const DynamicCampaignScreen = asScreen(DynamicCampaign);
export const DynamicHeroScreen = asScreen(DynamicHero);
export const DynamicJourneyScreen = asScreen(DynamicJourney);
export const DynamicPackageModal = asScreen(DynamicPackage);

export { DynamicTextViewScreen } from './DynamicTextViewScreen';
