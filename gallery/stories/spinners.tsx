import { Button } from 'design/buttons';
import {
  LoadingAnimation,
  LoadingSpinner,
  Shimmer,
  Spinner,
  SpinnerOverlay,
  SpinnerOverlayButton,
} from 'design/spinners';
import { Coverable, useCovers } from 'design/spinners/Coverable';
import { Text } from 'design/text';
import { palette, useTheme } from 'design/theme';
import { type ComponentProps, type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';

export const Loading = () => <LoadingSpinner />;

export function Rings() {
  const { spacing } = useTheme();
  return (
    <View style={{ flexDirection: 'row', gap: spacing.l }}>
      <Spinner animating size={100} backgroundColor="white" gradientStyle="orvoPrimaryGradient" />
      <Spinner
        animating={false}
        size={60}
        backgroundColor={palette.grey5}
        gradientStyle="orvoSpinnerNonGradientSecondary"
      >
        <Text type="body2">4G</Text>
      </Spinner>
    </View>
  );
}

/** Can be covered, like the content of every frame. */
const Form = ({ children }: PropsWithChildren) => (
  <Coverable {...useCovers()}>
    <Text type="body2">Not to be changed while it is being saved</Text>
    {children}
  </Coverable>
);

type ButtonProps = Pick<ComponentProps<typeof SpinnerOverlayButton>, 'type' | 'transparentOverlay'>;

function useSlowSave() {
  const [isSaving, setIsSaving] = useState(false);
  const save = () => {
    setIsSaving(true);
    setTimeout(() => setIsSaving(false), 5000);
  };
  return { isSaving, save };
}

function SaveButton(props: ButtonProps) {
  const { isSaving, save } = useSlowSave();
  return (
    <Form>
      <SpinnerOverlayButton
        {...props}
        text="Save"
        activeText="Saving your settings"
        isActive={isSaving}
        onPress={save}
        testID={`save-${props.type}`}
      />
    </Form>
  );
}

export const Primary = () => <SaveButton type="primary" />;

export const Secondary = () => <SaveButton type="secondary" />;

export const WithoutDimming = () => <SaveButton type="plain" transparentOverlay />;

export function WithoutAButton() {
  const { isSaving, save } = useSlowSave();
  return (
    <Form>
      <Button text="Switch off" onPress={save} />
      <SpinnerOverlay isActive={isSaving} />
    </Form>
  );
}

export function Placeholders() {
  const { spacing } = useTheme();
  return (
    <View style={{ gap: spacing.s }}>
      <Shimmer isLoading height={24} width={200} />
      <View style={{ flexDirection: 'row' }}>
        <Shimmer isLoading height={96} />
      </View>
      <Shimmer isLoading={false} height={24}>
        <Text type="body2">What was loading</Text>
      </Shimmer>
    </View>
  );
}

export const OverAPage = () => (
  <View style={{ height: 500 }}>
    <Text type="body2">Covered until it has loaded</Text>
    <LoadingAnimation text="Hang tight... we’ll be right with you" />
  </View>
);
