export { Modal as PlatformModal } from 'react-native';
