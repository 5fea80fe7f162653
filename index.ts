import { registerRootComponent } from 'expo';
import { AppFrame } from '@/boot/AppFrame';

registerRootComponent(AppFrame);
