import { CmsPageVariant, type PageState } from 'content/page';
import { Pod } from 'content/pod';
import { FrameBody } from 'design/frames/FrameBody';
import { useFrameState } from 'design/frames/useFrameState';
import type { ComponentType } from 'react';
import { OOPS } from './data/screens';
import {
  getNextScreenProps,
  type HubOnboardingScreenConfig,
  type NextScreenProps,
} from './data/step';
import { HubOnboardingWrapper } from './HubOnboardingWrapper';
import { PrefetchGuidePages } from './PrefetchGuidePages';
import { ContentsPack } from './steps/ContentsPack';
import { ImageSelection } from './steps/ImageSelection';
import { Instructions } from './steps/Instructions';
import { SingleStep } from './steps/SingleStep';
import { type HubOnboardingStepProps, toStepContent } from './steps/stepProps';
import { TextList } from './steps/TextList';
import { TextSelection } from './steps/TextSelection';

type Props = {
  screen: HubOnboardingScreenConfig;
  navigateToHubOnboardingScreen: (next: NextScreenProps) => void;
};

const kinds: Record<HubOnboardingScreenConfig['type'], ComponentType<HubOnboardingStepProps>> = {
  ContentsPack,
  ImageSelection,
  TextList,
  TextSelection,
  Instructions,
  SingleStep,
};

/** Renders one step of an installation guide, with text and pictures from the content service. */
export const DynamicHubOnboardingScreen = (props: Props) => (
  <CmsPageVariant cmsPageKey={props.screen.contentKey.pageVariant} alwaysRender>
    {(page) => <StepOnPage {...props} page={page} />}
  </CmsPageVariant>
);

function StepOnPage({ screen, navigateToHubOnboardingScreen, page }: Props & { page: PageState }) {
  const { type, contentKey, ...record } = screen;
  const state = useFrameState({ isLoading: page.isPending, isError: page.isError });

  if (state !== 'content')
    return <FrameBody state={state} error={page.error} retry={page.refetch} />;

  const Step = kinds[type];
  return (
    <Pod podKey={contentKey.pod.key}>
      {(pod) => (
        <HubOnboardingWrapper
          heading={pod.getText().heading}
          description={pod.getText().sub_heading}
          step={record.step}
        >
          <Step
            {...record}
            {...toStepContent(pod, contentKey)}
            onPress={(next = getNextScreenProps(OOPS)) => navigateToHubOnboardingScreen(next)}
          />
          {record.step?.current === 1 && <PrefetchGuidePages stepsPage={contentKey.pageVariant} />}
        </HubOnboardingWrapper>
      )}
    </Pod>
  );
}
