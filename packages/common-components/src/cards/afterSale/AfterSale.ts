import { Card } from './Card';
import { Footer } from './Footer';
import { StatusBox } from './StatusBox';

/** The after-sale card, and the parts of it that other components use. */
export const AfterSale = { Card, Footer, StatusBox };
