import chevronDown from 'assets/icons/chevron-down.svg';
import chevronLeft from 'assets/icons/chevron-left.svg';
import chevronRight from 'assets/icons/chevron-right.svg';
import chevronUp from 'assets/icons/chevron-up.svg';
import imageOff from 'assets/icons/image-off.svg';
import plus from 'assets/icons/plus.svg';
import trash from 'assets/icons/trash-2.svg';
import x from 'assets/icons/x.svg';
import { createIcon } from './createIcon';

export const ChevronDown = createIcon(chevronDown);
export const ChevronLeft = createIcon(chevronLeft);
export const ChevronRight = createIcon(chevronRight);
export const ChevronUp = createIcon(chevronUp);
export const Cross = createIcon(x);
export const ImageOff = createIcon(imageOff);
export const Plus = createIcon(plus);
export const Trash = createIcon(trash);
