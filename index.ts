import './src/platform/buildSettings';
import './src/app/entry';
