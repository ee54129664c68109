import { VANTUIcon, type VANTUIconProps } from 'vantu-ui/atoms/VANTUIcon';
import type { PocketIconConfig } from '@/domain/banking/endpoints';
import { defaultIconId, getIconColorFromId, getIconFromId, iconMapping } from './goalIcons';

interface GoalIconProps extends Omit<VANTUIconProps, 'name' | 'color'> {
  config: PocketIconConfig;
}

/** The icon that a customer chose for a savings goal. */
export const GoalIcon = ({ config, ...icon }: GoalIconProps) => (
  <VANTUIcon
    name={getIconFromId(config.icon) ?? iconMapping[defaultIconId]}
    color={getIconColorFromId(config.color)}
    {...icon}
  />
);
