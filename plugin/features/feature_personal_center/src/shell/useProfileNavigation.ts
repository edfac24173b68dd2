import { useTypedNavigation } from '@norvane/ui/src/navigation/useTypedNavigation';
import type { ProfileRoutes } from './routes';

export const useProfileNavigation = () => useTypedNavigation<ProfileRoutes>();
