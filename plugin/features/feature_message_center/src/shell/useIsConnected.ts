import { create } from 'zustand';

/** Whether there is a network: true until the phone reports something else. */
export const useIsConnected = create(() => true);
