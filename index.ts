import { registerRootComponent } from 'expo';
import { AppFrame } from '@/boot/AppFrame';
import { start } from '@/boot/start';

start();
registerRootComponent(AppFrame);
