import { App } from 'app/App';
import { registerRootComponent } from 'expo';

registerRootComponent(App);
