import { Card } from './Card';
import { Footer } from './Footer';
import { StatusBox } from './StatusBox';

/** The after-sale card and those of its parts that others use. */
export const AfterSale = { Card, Footer, StatusBox };
