import { Switch as PlatformSwitch } from 'react-native';
import { Colors } from './theme/colors';

interface Props {
  toggleValue?: boolean;
  action?: (value: boolean) => void;
  /** What the switch is for. */
  label: string;
}

/** Browsers colour the thumb of a switch that is on apart. */
const browserOnly: object = { activeThumbColor: Colors.WHITE };

export function Switch({ toggleValue = false, action, label }: Props) {
  return (
    <PlatformSwitch
      {...browserOnly}
      value={toggleValue}
      onValueChange={action}
      role="switch"
      aria-label={label}
      aria-checked={toggleValue}
      trackColor={{ true: Colors.BUTTON_V2_BLUE, false: Colors.SOFT_GREY }}
      thumbColor={Colors.WHITE}
    />
  );
}
