import '@/core/console-switch';
import { registerRootComponent } from 'expo';
import { App } from '@/root/app';

registerRootComponent(App);
