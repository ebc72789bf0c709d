import users from 'assets/icons/users.svg';
import { createIcon } from 'design/icons';

export const GradientFamily = createIcon(users);
