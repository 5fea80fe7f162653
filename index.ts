/*
 * Runs the app's start step first, then hands Expo the root component.
 */
import { registerRootComponent } from 'expo';
import { AppFrame } from '@/assembly/AppFrame';
import { start } from '@/assembly/start';

start();
registerRootComponent(AppFrame);
