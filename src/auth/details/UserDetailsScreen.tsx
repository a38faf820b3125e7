/*
 * Renders the details form container as a whole screen, without props.
 */
import { DetailsFormContainer } from './DetailsFormContainer';

export const DetailsScreen = () => <DetailsFormContainer />;
