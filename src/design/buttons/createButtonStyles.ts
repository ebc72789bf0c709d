import { themed } from 'design/theme';

/** Returns the body and label styles of each button type, enabled and disabled. */
export const createButtonStyles = themed(
  ({ borders, buttons, colors, fontFamilies, spacing, textVariants }) => {
    const body = {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 44,
      marginVertical: 8,
      padding: spacing.ssm,
      ...borders.buttonBorder,
    } as const;
    const label = {
      ...textVariants.primaryButton,
      flexShrink: 1,
      // Lets browsers break a word that is wider than the button.
      minWidth: 0,
      marginHorizontal: spacing.s,
      textAlign: 'center',
    } as const;
    const faintLabel = { ...label, color: colors.grey20 };
    const blue = buttons.primary.background;

    return {
      pressable: { marginHorizontal: spacing.s },

      primaryButton: { ...body, backgroundColor: colors.white },
      primaryButtonText: { ...label, color: buttons.primary.foreground },
      secondaryButton: { ...body, ...borders.secondaryButton },
      secondaryButtonText: { ...label, color: blue },
      plainButton: body,
      plainButtonText: { ...label, color: blue },
      basicButton: { ...body, marginVertical: spacing.xs },
      basicButtonText: { ...label, color: colors.grey70 },
      dangerButton: body,
      dangerButtonText: { ...label, color: buttons.danger.background },
      linkButton: { ...body, backgroundColor: colors.white },
      linkButtonText: { ...label, color: blue, fontFamily: fontFamilies.orvoRegular },

      primaryDisabledButton: { ...body, backgroundColor: colors.grey20 },
      primaryDisabledButtonText: { ...label, color: buttons.disabled.foreground },
      secondaryDisabledButton: { ...body, ...borders.secondaryButton, borderColor: colors.grey20 },
      secondaryDisabledButtonText: faintLabel,
      plainDisabledButton: body,
      plainDisabledButtonText: faintLabel,
      basicDisabledButton: { ...body, marginVertical: spacing.xs },
      basicDisabledButtonText: faintLabel,
      dangerDisabledButton: body,
      dangerDisabledButtonText: faintLabel,
      linkDisabledButton: body,
      linkDisabledButtonText: { ...faintLabel, fontFamily: fontFamilies.orvoRegular },
    };
  },
);
