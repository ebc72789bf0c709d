import family from 'assets/icons/family.svg';
import { createIcon } from 'design/icons';

export const GradientFamily = createIcon(family);
