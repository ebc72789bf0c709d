export { Card, type CardProps } from './Card';
export { CardTopBar } from './CardTopBar';
export { DisclosureCard } from './DisclosureCard';
export { ExpandingCard } from './ExpandingCard';
export { IconTitleSection, type IconTitleSectionProps } from './IconTitleSection';
